using System.Collections.Generic;

namespace Yarv;

/// <summary>A switch that goes by how many players stand on it. Its graph knows how many it takes.</summary>
public sealed class WeightSwitch : PlacementObjectVistrel, IGimmickEventListeners
{
    const string WantedVariable = "NumPeople";
    const string PresentVariable = "NumOnPeople";

    readonly SwitchTargets targets = new();
    int wanted = 1;
    int toldNum = -1;

    public List<int> TargetEventIds => targets.EventIds;

    /// <summary>Players whose character stands on the switch.</summary>
    public int NumOnPeople
    {
        get
        {
            var count = 0;
            foreach (var character in TaskCharas!.TaskCharacters)
                if (character != null && character.CharacterType is CharacterControlType.User or CharacterControlType.OtherUser)
                    count++;
            return count;
        }
    }

    protected override IReadOnlyList<string> KeyList { get; } = [WantedVariable, PresentVariable];

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        wanted = data.GetIntParam(IntParamNum);
        targets.Read(data, IntParamNum + 1);
    }

    public override void LatedSetupData()
    {
        targets.Find(MyState);
        base.LatedSetupData();
    }

    public override void ChangeState(PlacementObjectState state, bool sendParams)
    {
        if (state == MyState)
            return;
        base.ChangeState(state, sendParams);
        targets.Follow(state);
        if (sendParams)
            SendParamater();
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        if (!IsSetupVistrel || NumOnPeople is var count && count == toldNum)
            return;
        toldNum = count;
        Tell(PresentVariable, count);
    }

    protected override void InitializeVariable()
    {
        toldNum = -1;
        Tell(WantedVariable, wanted);
        base.InitializeVariable();
    }

    void Tell(string name, int value)
    {
        if (Variables.TryGetValue(name, out var variable))
            variable.SetValue(value);
    }
}
