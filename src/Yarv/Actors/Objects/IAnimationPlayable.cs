namespace Yarv;

/// <summary>Something that timelines can have play an animation.</summary>
public interface IAnimationPlayable
{
    void PlayAnime(string animeName, bool isCrossfade);
}
