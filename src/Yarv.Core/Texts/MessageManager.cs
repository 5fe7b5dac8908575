using System;
using Dravik;
using Engine;
using Yarv.Network;

namespace Yarv;

/// <summary>All texts that have a key: the server's where it has one, otherwise the program's own.</summary>
public sealed partial class MessageManager : SingletonComponent<MessageManager>
{
    const string EmojiAssetName = "EmojiData";

    readonly MessagesObject builtinMessage = new();
    readonly AssetHolder<EmojiData> emojis = new();

    /// <summary>Empty for a key that nobody knows.</summary>
    public string Get(MessageKey key) =>
        (MasterDataManager.IsValid ? MasterDataManager.I.MasterMessages.Get((int)key) : null)?.Japanese ?? builtinMessage.GetText((int)key);

    /// <summary>Puts the values into the places that the text has for them.</summary>
    public string Get(MessageKey key, params object[] args) => string.Format(Get(key), args);

    public IWaitable LoadEmojiAssetBundle() => emojis.Load(AssetPath.Message.EmojiDataOf(EmojiAssetName));

    /// <summary>White for a picture that nobody knows.</summary>
    public Texture GetEmojiTexture(int id) =>
        emojis.Asset != null && emojis.Asset.Emojis.Find(emoji => emoji.Id == id) is { } emoji ? emoji.Tex : Texture.White;

    public static string SetColorTag(string text, string colorCode) => $"<color={colorCode}>{text}</color>";

    public static string SetSizeTag(string text, int size) => $"<size={size}>{text}</size>";

    public static string QuestUpdateText() => "新しいクエストが追加されました。";

    public static string GetConfirmMaxMoney() => "オンブーが所持上限に達しています。\nよろしいですか？";

    /// <summary>How long it is until then, in the largest unit that fits; empty when it is over or never.</summary>
    public static string GetLimitTimeText(DateTime endAt)
    {
        if (!TimeManager.IsValid || !TimeManager.HasLimit(endAt))
            return "";
        var rest = endAt - TimeManager.I.UtcNow();
        return rest < TimeSpan.Zero ? ""
            : rest.TotalDays >= 1 ? $"{rest.Days}日"
            : rest.TotalHours >= 1 ? $"{rest.Hours}時間"
            : rest.TotalMinutes >= 1 ? $"{rest.Minutes}分"
            : "1分以内";
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        if (Resources.Load<TextAsset>("Data/Message - Builtin") is { } builtin)
            builtinMessage.SetTextAsset(builtin.Text);
    }

    protected override void OnDestroyed()
    {
        emojis.Release();
        base.OnDestroyed();
    }
}
