using System.Collections.Generic;

namespace Yarv;

/// <summary>An effect that works for a character, as screens tell of it.</summary>
/// <param name="EquipmentIds">The pieces that bring it; none for what his abilities do.</param>
public sealed record EnchantEffectInfo(int EnchantEffectId, string LabelText, string ValueText, int IconId, IReadOnlyList<int> EquipmentIds);
