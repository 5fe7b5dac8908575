/*
 * Adds up frame time while the state lasts, and at SearchTime has the AI controller search at
 * random, on the owning client only.
 */
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Takes another player by chance, every so many seconds.</summary>
public sealed class SetRandomTargetTime : CharacterAction
{
    [Stored] public float SearchTime;

    float time;

    protected override void OnEnter(Character chara) => time = 0;

    protected override void OnUpdate(Character chara)
    {
        time += (float)Clock.Delta;
        if (time < SearchTime)
            return;
        // Restarts on every client, and drops what ran over SearchTime.
        time = 0;
        if (IsOwner(chara) && chara.Controller is AIController mind)
            mind.SearchEnemyRandom(TeamID.Character);
    }
}
