namespace Yarv;

/// <summary>Plays a sound that has loaded with the script. It ends with the talk.</summary>
public abstract class TalkSound : TalkStep
{
    ISoundSource? source;

    protected abstract SoundType Type { get; }

    protected virtual int Group => SoundGroup.Default;

    public sealed override void Release()
    {
        source.SafeStop();
        source.SafeRelease();
    }

    protected sealed override void Setup(TalkLine line) => source = SoundManager.I.Load(Type, line[TalkLine.Value], null, Group);

    protected sealed override void Do()
    {
        if (!IsSkip)
            Play(source!);
    }

    protected virtual void Play(ISoundSource loaded) => loaded.Play();
}
