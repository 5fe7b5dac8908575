/*
 * Has TalkSound load, play and release its sound as PlacementSE.
 */
namespace Yarv;

public sealed class TalkEventPLACEMENTSE : TalkSound
{
    protected override SoundType Type => SoundType.PlacementSE;
}
