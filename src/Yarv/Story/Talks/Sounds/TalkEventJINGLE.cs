/*
 * Has TalkSound load, play and release its sound as a jingle.
 */
namespace Yarv;

public sealed class TalkEventJINGLE : TalkSound
{
    protected override SoundType Type => SoundType.Jingle;
}
