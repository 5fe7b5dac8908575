namespace Yarv.WebAPI.Model;

/// <summary>How the stage looks and sounds in one weather at one time of day.</summary>
[Model]
public partial class MasterEnvironment
{
    [Key(1)] public int Id { get; set; }

    /// <summary>An <see cref="Environment"/>.</summary>
    [Key(2)] public int EnvId { get; set; }

    /// <summary>A <see cref="Weather"/>.</summary>
    [Key(3)] public int WeatherId { get; set; }

    /// <summary>A <see cref="Timezone"/>.</summary>
    [Key(4)] public int TimezoneId { get; set; }

    [Key(5)] public int FogStart { get; set; }
    [Key(6)] public int FogEnd { get; set; }
    [Key(7)] public byte FogR { get; set; }
    [Key(8)] public byte FogG { get; set; }
    [Key(9)] public byte FogB { get; set; }
    [Key(10)] public byte TopR { get; set; }
    [Key(11)] public byte TopG { get; set; }
    [Key(12)] public byte TopB { get; set; }
    [Key(13)] public byte AmbR { get; set; }
    [Key(14)] public byte AmbG { get; set; }
    [Key(15)] public byte AmbB { get; set; }

    /// <summary>The texture projected onto the background; the stage's own when empty.</summary>
    [Key(16)] public string? Projector { get; set; }

    [Key(17)] public string Bg { get; set; }

    /// <summary>The effect over the whole screen.</summary>
    [Key(18)] public string Screen { get; set; }

    [Key(19)] public byte WthR { get; set; }
    [Key(20)] public byte WthG { get; set; }
    [Key(21)] public byte WthB { get; set; }
    [Key(22)] public float CloudOffset { get; set; }
    [Key(23)] public float CloudScale { get; set; }

    /// <summary>In percent, like the moon's.</summary>
    [Key(24)] public byte StarPower { get; set; }

    [Key(25)] public byte MoonPower { get; set; }
    [Key(26)] public string BackWeather { get; set; }

    /// <summary>The object placed before the camera, as rain is.</summary>
    [Key(27)] public string? FrontWeather { get; set; }

    [Key(28)] public string? DefaultBgmName { get; set; }
    [Key(29)] public string DefaultEnvSound { get; set; }
    [Key(30, Name = "skyRightR")] public byte SkyRightR { get; set; }
    [Key(31, Name = "skyRightG")] public byte SkyRightG { get; set; }
    [Key(32, Name = "skyRightB")] public byte SkyRightB { get; set; }

    /// <summary>The material of the sky.</summary>
    [Key(33, Name = "skyTemplateName")] public string SkyTemplateName { get; set; }

    /// <summary>0 for no moon.</summary>
    [Key(34)] public byte MoonTemplateId { get; set; }
}
