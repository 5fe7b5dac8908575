/*
 * Hands a member's news of a placed object to the room's PlacedObjects, which decides what comes
 * of it.
 */
using Yarv.Proto.Game2room;

namespace Yarv.Servers;

/// <summary>Somebody has done something to a placed object.</summary>
static class ObjectOperations
{
    public static void Add(OperationTable table) => table.Add<StatusGimmickApi, StatusGimmickApiParam>((member, message, reliable) =>
    {
        // Anything else is dropped unanswered: after a dungeon has ended for a player, his client
        // may still tell of things there.
        if (member is { Connection.IsMain: true, HasFinished: false })
            member.Room.Objects.Change(member, message, reliable);
    });
}
