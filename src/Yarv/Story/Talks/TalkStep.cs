using System.Collections;

namespace Yarv;

/// <summary>Something that a talk does in a moment.</summary>
public abstract class TalkStep : TalkEventBase
{
    public sealed override IEnumerator? Play()
    {
        Do();
        return null;
    }

    protected abstract void Do();
}
