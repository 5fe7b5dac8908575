namespace Yarv;

/// <summary>Comes out of the water with the lure.</summary>
public sealed class FishStateCatched : FishStateBase
{
    public override void Init() => Owner.Hide();

    public override void Update()
    {
    }
}
