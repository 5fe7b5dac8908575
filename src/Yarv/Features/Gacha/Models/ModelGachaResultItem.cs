using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A prize, from a draw for gold or for medals.</summary>
public readonly record struct ModelGachaResultItem(GachaResultItem? Payment, MedalGachaResultItem? Medal)
{
    public bool IsMedalMode => Medal is not null;

    public int Rarity => Medal?.Rarity ?? Payment!.Rarity;

    public GeneralItem? Item => Medal is { } medal ? medal.Item : Payment!.Item;

    public ModelGachaJob Job => new(Payment?.Job, Medal?.Job);

    public bool IsNew => Medal?.IsNew ?? Payment!.IsNew;

    /// <summary>The kinds of both draws have the same numbers, as far as both have them.</summary>
    public bool IsTypeEqual(GachaItemType type) => IsTypeEqual((MedalGachaItemType)type);

    public bool IsTypeEqual(MedalGachaItemType type) => type == (Medal?.Type ?? (MedalGachaItemType)Payment!.Type);
}
