/*
 * Files the player's main character under the script's name and sends him to a place counted from
 * the player's start position, without waiting for his arrival. A line under eleven cells leaves
 * the name empty, and Do then stops.
 */
using System.Numerics;

namespace Yarv;

/// <summary>The player's character takes a place in the scene, unless he has a part in it already.</summary>
public sealed class TalkEventMOVEPLAYERELSEPOPTARGET : TalkStep
{
    string name = "";
    Vector2 place;
    float duration;
    bool endsLeft;
    bool isMine;

    public override void Release()
    {
        // The name is removed only if this command gave it; otherwise the entry belongs to another
        // command.
        if (isMine)
            Controller.Charas.Remove(name);
    }

    protected override void Setup(TalkLine line)
    {
        if (line.Cells.Length >= 11)
            (name, place, duration, endsLeft) = (line[6], new Vector2(line.Float(7), line.Float(8)), line.Float(9), line[10] == "1");
    }

    protected override void Do()
    {
        // A player who is in Charas under any name keeps that part and is not moved.
        if (name.Length == 0 || LocalPlayer.MainChara() is not { } player || Controller.Charas.ContainsValue(player))
            return;
        isMine = true;
        Controller.Charas[name] = player;
        player.MoveController.PlayAutoMove(
            new Vector3(CommonEventAction.ConvertPosition(player, place, CommonEventAction.PosType.BY_PLAYER_START_POS), 0),
            new MoveController.AutoMoveParam { Duration = IsSkip ? 0 : duration, CompleteDirectionLeft = endsLeft, IsPlayFootStepSE = true, IsIgnoreY = false });
    }
}
