using System;

namespace Yarv;

/// <summary>When the effect of a piece of equipment shows. The flags can be combined; tables store them.</summary>
[Flags]
public enum EquipmentEffectTypeFlag
{
    Always = 0,
    OnHitOwnAttack = 1,
    OnDamaged = 2,
    Running = 4,
    OnJump = 8,
    Rolling = 16,
}
