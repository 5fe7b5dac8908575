using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Something that can come out of a machine, for gold or for medals.</summary>
public readonly record struct ModelGachaItem(GachaItem? Payment, MedalGachaItem? Medal)
{
    public bool IsMedalMode => Medal is not null;

    public int Rarity => Medal?.Rarity ?? Payment!.Rarity;

    /// <summary>None for a pupil.</summary>
    public GeneralItem? Item => Medal is { } medal ? medal.Item : Payment!.Item;

    public ModelGachaJob Job => new(Payment?.Job, Medal?.Job);

    /// <inheritdoc cref="ModelGachaResultItem.IsTypeEqual(GachaItemType)"/>
    public bool IsTypeEqual(GachaItemType type) => IsTypeEqual((MedalGachaItemType)type);

    public bool IsTypeEqual(MedalGachaItemType type) => type == (Medal?.Type ?? (MedalGachaItemType)Payment!.Type);
}
