namespace Yarv.WebAPI.Model;

/// <summary>A kind of enemy.</summary>
[Model]
public partial class MasterEnemy
{
    [Key(1)] public int Id { get; set; }
    [Key(2)] public string Name { get; set; }
    [Key(3)] public int BaseCharaId { get; set; }
    [Key(4)] public int ParentId { get; set; }
    [Key(5)] public int Category { get; set; }

    /// <summary>An <see cref="Model.EnemyType"/>.</summary>
    [Key(6)] public int EnemyType { get; set; }

    /// <summary>How an ordinary enemy takes a hit, as bits: 1 shakes, 2 plays its animation, 4 is pushed away.</summary>
    [Key(7, Name = "damageShakeType")] public int DamageShakeType { get; set; }

    [Key(8)] public ElementType ElementType { get; set; }

    /// <summary>In percent.</summary>
    [Key(9)] public int Scale { get; set; }

    /// <summary>The graph that steers the enemy.</summary>
    [Key(10)] public int Ai { get; set; }

    /// <summary>Starts when the player attacks the enemy.</summary>
    [Key(11)] public string? MusicFile { get; set; }

    /// <summary>Some effects strike only enemies of an event.</summary>
    [Key(12)] public int EventCategory { get; set; }

    /// <summary>Above 0 for what a boss summons.</summary>
    [Key(13)] public int SummonsType { get; set; }

    /// <summary>The armour of a charged attack.</summary>
    [Key(14)] public int DpsHp { get; set; }
}
