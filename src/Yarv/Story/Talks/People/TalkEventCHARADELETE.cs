/*
 * Removes whoever stands at the line's place, but only after FileAwayRead has run on the panel.
 */
namespace Yarv;

/// <summary>Somebody leaves the stage at once.</summary>
public sealed class TalkEventCHARADELETE : TalkStep
{
    TargetPosition place;

    protected override void Setup(TalkLine line) => place = line.Place();

    protected override void Do()
    {
        Panel.FileAwayRead();
        Panel.DestroyChara(place);
    }
}
