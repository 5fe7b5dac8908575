/*
 * Tells the switch's graph how many players it wants and how many stand on it. InitializeVariable
 * passes on the wanted number, which comes from the save data, and OnUpdate the present one
 * whenever it differs from toldNum. Whether the switch goes on is left to the graph.
 */
using System.Collections.Generic;

namespace Yarv;

/// <summary>A switch that goes by how many players stand on it. Its graph knows how many it takes.</summary>
public sealed class WeightSwitch : SwitchObject
{
    const string WantedVariable = "NumPeople";
    const string PresentVariable = "NumOnPeople";

    int wanted = 1;
    /// <summary>
    /// No count is negative, so -1 makes the next update tell the graph even a count of 0.
    /// </summary>
    int toldNum = -1;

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
        wanted = data.Read<WeightSwitchParams>().People;
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        // Nobody is counted before the graph is set up; an unchanged count isn't told again.
        if (!IsSetupVistrel || NumOnPeople is var count && count == toldNum)
            return;
        toldNum = count;
        Tell(PresentVariable, count);
    }

    protected override List<int> ReadTargets(PlacementSaveData data) => data.Read<WeightSwitchParams>().Targets;

    protected override void InitializeVariable()
    {
        toldNum = -1;
        Tell(WantedVariable, wanted);
        base.InitializeVariable();
    }
}
