/*
 * Names the audience of a chat message, which ChatNotifyApiParam carries as its Type; an unset one
 * is FieldMember.
 */
namespace Yarv.Proto.Game2room;

[ModelEnum]
public enum ChatType
{
    FieldMember = 0,
    ToFriend = 1,
    GuildMember = 2,
    TeamMember = 3,
}
