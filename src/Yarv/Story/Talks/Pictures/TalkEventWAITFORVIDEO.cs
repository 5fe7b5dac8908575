using System.Collections;

namespace Yarv;

/// <summary>Waits until a film has come so far, or to its end.</summary>
public sealed class TalkEventWAITFORVIDEO : TalkEventBase
{
    float position;

    public override IEnumerator Play() => TalkFilm.WaitFor(Panel, position);

    protected override void Setup(TalkLine line) => position = line.Float(TalkLine.Param1, float.MaxValue);
}
