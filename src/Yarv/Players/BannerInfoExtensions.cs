using Yarv.WebAPI.Model;

namespace Yarv;

public static class BannerInfoExtensions
{
    /// <summary>The banner is still shown.</summary>
    public static bool IsBeforeClose(this BannerInfo info) => TimeManager.I.UtcNow() < info.CloseAt;

    /// <summary>The banner still gives its bonuses.</summary>
    public static bool IsBeforeEnd(this BannerInfo info) => TimeManager.I.UtcNow() < info.EndAt;
}
