namespace Yarv.WebAPI.Model;

[Model]
public partial class MasterBullet
{
    [Key(1)] public int Id { get; set; }
    [Key(2)] public int TemplateId { get; set; }

    /// <summary>In milliseconds.</summary>
    [Key(3)] public int LifeTime { get; set; }

    /// <summary>In hundredths of a unit per second.</summary>
    [Key(4)] public int Velocity { get; set; }

    /// <summary>In units per second squared.</summary>
    [Key(5)] public int Acceleration { get; set; }

    /// <summary>Flags: 1 aims when fired, 2 homes in, 4 picks a target of its own.</summary>
    [Key(6)] public int ChaseType { get; set; }

    /// <summary>The aim stays between this angle and the next, in degrees.</summary>
    [Key(7)] public long ChaseArg1 { get; set; }

    [Key(8)] public long ChaseArg2 { get; set; }

    /// <summary>The bullet takes the shooter's element.</summary>
    [Key(9)] public bool ChangeElement { get; set; }

    /// <summary>In multiples of 9.81 units per second squared.</summary>
    [Key(10)] public int GravityScale { get; set; }

    [Key(11)] public string FiringSeId { get; set; }
    [Key(12)] public int FiringEffectId { get; set; }
    [Key(13)] public int LandingType { get; set; }
    [Key(14)] public string? LandingSeId { get; set; }
    [Key(15)] public int LandingEffectId { get; set; }

    /// <summary>The bullet fired where this one ends; 0, or the bullet itself, for none.</summary>
    [Key(16)] public int LandingBulletId { get; set; }
}
