/*
 * Switches scene objects on and off so that the one whose index equals the state's number is
 * active.
 */
using Engine;

namespace Yarv;

/// <summary>Shows another piece of the field in each of its states.</summary>
public sealed class FieldSwitchingObject : PlacementObject
{
    /// <summary>One for each state.</summary>
    [Stored] public SceneObject?[] StateObject = [];

    public int GimmickId { get; private set; }

    public override int IntParamNum => base.IntParamNum + 1;

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        GimmickId = data.Read<FieldSwitchingObjectParams>().Gimmick;
        // Gives a defined picture until another state is set, without sending it.
        ChangeState(PlacementObjectState.Wait, false);
    }

    public override void ChangeState(PlacementObjectState state, bool sendParams)
    {
        base.ChangeState(state, sendParams);
        // Empty places are skipped, and a state beyond the array's end switches all of them off.
        for (var i = 0; i < StateObject.Length; i++)
            if (StateObject[i] != null)
                StateObject[i]!.Active = i == (int)state;
    }
}
