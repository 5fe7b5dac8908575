using System.Linq;
using Vistrel.Actions.YarvEvent;
using Vistrel.Conditions;

namespace Yarv.SampleWorld;

/// <summary>Presents りく on his first walk, at the way out of school or on the hill. He is the only pupil whom players have to win.</summary>
static class NewFriend
{
    public const int Id = 20000017;

    public static void AddTo(WorldBuilder world)
    {
        var body = Pupils.All.Single(static pupil => pupil.Id == Pupils.Riku).BaseCharacter;
        new EventPlan(Id).OnlyIf([[new IsPartyCharacter { CharacterId = body }]])
            .Then(new SetEventMode())
            .Then(new OpenPanelStartEntryCharacterFromCapsule { CharacterIds = [body] })
            .Write(world);
    }
}
