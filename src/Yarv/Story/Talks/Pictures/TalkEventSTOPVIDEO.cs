/*
 * Has the panel stop its film when the step's turn comes.
 */
namespace Yarv;

public sealed class TalkEventSTOPVIDEO : TalkStep
{
    protected override void Do() => Panel.StopMovie();
}
