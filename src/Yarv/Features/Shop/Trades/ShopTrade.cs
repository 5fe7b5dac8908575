using System.Collections;
using Yarv.MMO.Room.API;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>What the player does with a thing, any number of times at a price. The <see cref="ShopBuyDialog"/> asks how often.</summary>
/// <param name="thing">Its amount is what the player owns.</param>
/// <param name="piece">The one piece of equipment that it is about, if it is about one.</param>
public abstract class ShopTrade(GeneralItem thing, UserEquipment? piece = null)
{
    public GeneralItem Thing { get; } = thing;

    public UserEquipment? Piece { get; } = piece;

    public string ItemName { get; } = MessageManager.GetPlainName(thing.Id);

    /// <summary>What the player does, in a word.</summary>
    public abstract string TypeLabel { get; }

    public virtual string PriceLabel => Text(MessageKey.GET_TEXT_MESSAGE);

    /// <summary>Of what is paid with.</summary>
    public abstract int PriceIconId { get; }

    /// <summary>For one.</summary>
    public abstract int Price { get; }

    /// <summary>What the player has of what is paid with.</summary>
    public abstract int PossessionCount { get; }

    /// <summary>At least 1.</summary>
    public abstract int MostAtOnce { get; }

    /// <summary>The player can't pay for so many.</summary>
    public virtual bool IsShortOfMoney(int amount) => false;

    public virtual string ShortOfResourceMessage => "";

    public abstract string GetConfirmMessage(int amount);

    /// <summary>Steps that carry it out, and tell the player how it went.</summary>
    public abstract IEnumerator CarryOut(int amount);

    /// <summary>What the room has to read again afterwards.</summary>
    protected ReloadType[] Reloads => Thing.Category == ItemCategory.Food ? [ReloadType.Food] : [];

    /// <summary>The player's thing as tables and details know it.</summary>
    protected static GeneralItem ThingOf(UserGeneralItem owned) => new()
    {
        Category = owned.Category, Type = owned.Type, Id = owned.TypeId, Amount = owned.Amount, Rarity = owned.Rarity,
    };

    protected static UserGeneralItem Some(UserGeneralItem owned, int amount) => new()
    {
        Category = owned.Category, Type = owned.Type, Id = owned.Id, Amount = amount, TypeId = owned.TypeId, Rarity = owned.Rarity,
    };

    protected static string Text(MessageKey key, params object[] args) => MessageManager.I.Get(key, args);

    protected static void Tell(string message, DialogType type = DialogType.Yes) => UIManager.I.OpenDialog(message, type);

    /// <summary>Has the room write down what the player's missions have counted, before the servers look at them.</summary>
    protected static IEnumerator FlushMissionData() => FlushData.SendAndWait(FlushType.Mission);

    /// <summary>The servers have counted the player's money.</summary>
    protected static void Take(User? user)
    {
        if (user is null)
            return;
        if (LocalPlayer.User() is { } player)
            player.UpdateUserModel(user);
        UserManager.I.Money = user.Money;
        if (LocalPlayer.Hud() is { } hud)
            hud.SyncUser();
    }
}
