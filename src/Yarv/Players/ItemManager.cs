namespace Yarv;

/// <summary>What the player owns.</summary>
public sealed class ItemManager : ItemRules;
