import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { KeyboardAvoidingView } from '@/components/kit/inputs/KeyboardAvoidingView';
import { SwitchWithText } from '@/components/kit/inputs/SwitchWithText';
import { CoverField } from '@/components/media/CoverField';
