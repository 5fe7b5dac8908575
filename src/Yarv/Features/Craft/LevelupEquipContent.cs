using System;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A piece of the player's that can grow, or be changed into fashion.</summary>
public sealed class LevelupEquipContent : Component
{
    static readonly Color UseFashionColor = Color.Hex("3D8C49");

    [Stored] public WeaponIcon WeaponIcon;
    [Stored] public ArmorIcon ArmorIcon;
    [Stored] public Label ItemName;

    /// <summary>Only in the list of what can become fashion: how far the piece has grown, and how far it has to.</summary>
    [Stored] public SceneObject FashionLevelBase;
    [Stored] public Label FashionLevelText;

    /// <summary>Lies over a piece that has to grow first.</summary>
    [Stored] public SceneObject NotReady;

    Action<UserEquipment>? onTouchEvent;

    public UserEquipment UserEquipment { get; private set; } = null!;

    /// <param name="wearer">None if nobody wears the piece.</param>
    public void Setup(UserEquipment piece, MasterEquipment master, UserCharacter? wearer, bool isFashion, Action<UserEquipment> onTouch)
    {
        (UserEquipment, onTouchEvent) = (piece, onTouch);
        Object.Name = $"EquipButton_{piece.EquipmentId}";       // stories point at it
        var isWeapon = EquipmentUtil.IsWeapon(master.Type);
        (WeaponIcon.Object.Active, ArmorIcon.Object.Active) = (isWeapon, !isWeapon);
        (isWeapon ? WeaponIcon : (EquipIconBase)ArmorIcon).Init(piece, 0, wearer?.BaseCharaId ?? 0);
        ItemName.Text = master.Name;

        var level = EnchantUtils.GetTotalEnchantSlotLevel(piece);
        var isReady = level >= master.FashionEquipLevel;
        FashionLevelBase.Active = isFashion;
        FashionLevelText.Text = $"{level}/{master.FashionEquipLevel}";
        FashionLevelText.Colour = isReady ? UseFashionColor : Color.Hex("5E5679");
        NotReady.Active = isFashion && !isReady;
    }

    public void OnTouchAction() => onTouchEvent?.Invoke(UserEquipment);
}
