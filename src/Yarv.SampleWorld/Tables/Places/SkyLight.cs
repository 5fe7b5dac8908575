using SkiaSharp;
using Yarv.WebAPI.Model;
using static Yarv.SampleWorld.Palette;

namespace Yarv.SampleWorld;

/// <summary>The colours of one time of day or weather.</summary>
/// <param name="Top">Of the upper left corner.</param>
/// <param name="Right">Of the upper right one.</param>
/// <param name="Horizon">What is far takes it on.</param>
/// <param name="Light">On all that is near.</param>
sealed record SkyLight(SKColor Top, SKColor Right, SKColor Horizon, SKColor Light)
{
    static readonly SkyLight Morning = new(0x86CDE6, 0xFFD3B0, 0xFFE9CC, 0xFFF1DC);
    static readonly SkyLight Day = new(0x55B6E8, 0x7ACBEF, 0xF0F8EE, 0xFFFFFF);
    static readonly SkyLight Evening = new(0x6F5FB4, 0xF0837A, 0xFFC48C, 0xFFCFAE);
    static readonly SkyLight Night = new(0x1D2150, 0x2F3577, 0x4A5099, 0x7F88CC);
    static readonly SkyLight Rain = new(0x7D93AE, 0x8EA2B8, 0xB4C3CE, 0xBFC9DA);
    static readonly SkyLight Snow = new(0xA9C3DB, 0xBCD1E4, 0xE6EEF5, 0xE4ECF6);
    static readonly SkyLight Fog = new(0xE3EAEE, 0xEDF1F2, 0xF7F8F5, 0xF2F4F4);

    SkyLight(uint top, uint right, uint horizon, uint light) : this(Rgb(top), Rgb(right), Rgb(horizon), Rgb(light))
    {
    }

    public static SkyLight Inside { get; } = new(0x5D4A80, 0x5D4A80, 0x6A5590, 0xFFFFFF);

    /// <summary>Rain, snow and fog take half of their colours from the time of day, and more of them at night.</summary>
    public static SkyLight Of(Timezone time, Weather weather)
    {
        var fine = time switch { Timezone.Morning => Morning, Timezone.Day => Day, Timezone.Evening => Evening, _ => Night };
        if (weather == Weather.Fine)
            return fine;
        var wet = weather switch { Weather.Rain => Rain, Weather.Snow => Snow, _ => Fog };
        var share = time switch { Timezone.Day => 0, Timezone.Night => 0.65f, _ => 0.5f };
        return new SkyLight(
            wet.Top.Mix(fine.Top, share), wet.Right.Mix(fine.Right, share), wet.Horizon.Mix(fine.Horizon, share),
                wet.Light.Mix(fine.Light, share));
    }

    /// <summary>The air of a place colours what is far.</summary>
    public SkyLight In(SKColor air) => this with
    {
        Horizon = new((byte)(Horizon.Red * air.Red / 255), (byte)(Horizon.Green * air.Green / 255), (byte)(Horizon.Blue * air.Blue / 255)),
    };
}
