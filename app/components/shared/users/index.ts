export { SelectUsers } from './SelectUsers';
export { UsersList } from './UsersList';
