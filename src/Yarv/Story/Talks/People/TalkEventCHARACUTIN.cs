/*
 * Hides the talk panel while the introduction page of one character is attended; a skip of the
 * talk or of the event leaves it out.
 */
using System.Collections;

namespace Yarv;

/// <summary>A page introduces somebody. The stage gives way to it.</summary>
public sealed class TalkEventCHARACUTIN : TalkEventBase
{
    int characterId;

    public override IEnumerator? Play() => IsSkip || EventManager.I.IsSkip ? null : WithoutTaps(Introduce());

    protected override void Setup(TalkLine line) => characterId = line.Int(TalkLine.Param1);

    IEnumerator Introduce()
    {
        Panel.SetVisible(false);
        try
        {
            yield return PanelCharacterCutIn.Open(characterId).Attend();
        }
        finally
        {
            // Reached on failure or disposal too, when the panel itself may be gone.
            if (Panel != null)
                Panel.SetVisible(true);
        }
    }
}
