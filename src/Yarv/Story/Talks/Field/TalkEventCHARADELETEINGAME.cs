namespace Yarv;

/// <summary>Somebody leaves the field, at the latest with the talk. The player's own character is only hidden until then.</summary>
public sealed class TalkEventCHARADELETEINGAME : TalkStep
{
    string name = "";
    float duration;

    public override void Release() => Do();

    protected override void Setup(TalkLine line) => (name, duration) = (line[6], line.Holds(7) ? line.Float(7) : 0);

    protected override void Do()
    {
        if (!Controller.Charas.Remove(name, out var character) || character == null)
            return;
        if (character.IsOwnCharacter)
            Controller.OnReleaseLast += () => character.FadeIn(0);
        character.FadeOut(duration, () =>
        {
            if (!character.IsOwnCharacter)
                CharacterManager.I.InvalidateCharacter(character);
        });
    }
}
