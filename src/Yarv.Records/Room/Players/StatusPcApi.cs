using System.Collections.Generic;

namespace Yarv.Proto.Game2room;

[Call(22)]
public partial class StatusPcApi : ProtoGenTqxApi;

/// <summary>What a player's character is doing.</summary>
[Model(Contained = true, Reused = true)]
public partial class StatusPcApiParam
{
    [Key(1)] public int UserId { get; set; }
    [Key(2)] public int Level { get; set; }

    /// <summary>A <see cref="WebAPI.Model.CharacterStateType"/>.</summary>
    [Key(3)] public int State { get; set; }

    /// <summary>x, then y.</summary>
    [Key(4, Fixed = true)] public List<float> Pos { get; set; }

    [Key(5)] public List<float> Velocity { get; set; }

    /// <summary>
    /// Bits: 1 faces left, 2 on the ground, 4 dropping through it, 8 crouching, 16 on a slope, 32 on ground to drop
    /// through.
    /// </summary>
    [Key(6)] public int Flags { get; set; }

    [Key(7)] public int Hp { get; set; }
    [Key(8)] public int Sp { get; set; }
    [Key(9)] public int MaxHp { get; set; }
    [Key(10)] public int MaxSp { get; set; }
    [Key(11)] public List<Enchant> Enchants { get; set; }
    [Key(12)] public int SkillId { get; set; }

    /// <summary>The skill of the item in use.</summary>
    [Key(13)] public int UseItemId { get; set; }

    [Key(14)] public int AttackCount { get; set; }

    /// <summary>The object aimed at.</summary>
    [Key(15)] public long TargetId { get; set; }

    /// <summary>The owned character.</summary>
    [Key(16)] public long CharaId { get; set; }

    /// <summary>What the player sees: x, y, width, height.</summary>
    [Key(17, Fixed = true)] public List<float> View { get; set; }

    [Key(18)] public OnlineStatus OnlineStatus { get; set; }

    /// <summary>On the ground, since the last status.</summary>
    [Key(19, Fixed = true)] public float MovingDistance { get; set; }
}
