using System.Collections.Generic;
using Yarv.Network;
using Yarv.Proto.Game2room;

namespace Yarv;

// What the room knows of the owner's enchants.
public sealed partial class EnchantController
{
    /// <summary>Takes what the room says that the owner has.</summary>
    public void Add(Enchant enchant)
    {
        if (Resume(enchant))
            OnChangeEnchantList();
    }

    /// <summary>Lets the owner have these and what the field gives, and no others.</summary>
    public void UpdateCurrentEnchants(IReadOnlyList<Enchant>? newEnchants)
    {
        newEnchants ??= [];
        var hasChanged = false;
        for (var i = enchants.Count - 1; i >= 0; i--)
            if (!IsAmong(newEnchants, enchants[i].Id) && enchants[i].Id != StageManager.I.GetCurrentFieldEnchantId())
            {
                Dismiss(enchants[i]);
                hasChanged = true;
            }

        foreach (var enchant in newEnchants)
            hasChanged |= Resume(enchant);
        if (hasChanged)
            OnChangeEnchantList();
    }

    public List<Enchant> GetAllEnchants() => enchants.ConvertAll(static enchant => enchant.ToRecord());

    public List<int> GetAllEnchantIds() => enchants.ConvertAll(static enchant => enchant.Id);

    static bool IsAmong(IReadOnlyList<Enchant> records, int id)
    {
        for (var i = 0; i < records.Count; i++)
            if (records[i].Id == id)
                return true;
        return false;
    }

    /// <summary>Goes on with an enchant for the time that it has left. One without an end comes from its place alone.</summary>
    /// <returns>Whether it is new.</returns>
    bool Resume(Enchant record)
    {
        var left = TimeManager.HasLimit(record.Expires) ? (int)(record.Expires - TimeManager.I.UtcNow()).TotalSeconds : 0;
        if (left < 1 || MasterDataManager.I.MasterDataEnchant.Get(record.Id) is not { } model || !EnchantUtils.HasJob(owner, model.TargetJobId))
            return false;

        var present = Find(record.Id, record.EffectValue);
        var enchant = present ?? File(model);
        if (present is null)
            enchant.OnAdd();
        Strengthen(enchant, record.EffectValue);
        enchant.Resume(left);
        return present is null;
    }
}
