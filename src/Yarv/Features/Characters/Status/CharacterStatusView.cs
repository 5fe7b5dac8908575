using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>All about one character: his grade, what he wears, his values and where they come from, and whatever works for him.</summary>
public sealed class CharacterStatusView : Component
{
    const double FadeTime = 0.1;

    static readonly string[] ElementKinds = ["攻撃", "耐性", "耐性"];

    [Stored] public Image RankIcon;
    [Stored] public Image[] WeaponIcons = [];
    [Stored] public CharacterWeaponTypeIconCollection CharacterWeaponTypeIconCollection;
    [Stored] public Label GradeValue;

    /// <summary>The way to the next grade.</summary>
    [Stored] public Image GradeGauge;

    [Stored] public SceneObject EquipmentRoot;
    [Stored] public SceneObject AvatarEquipmentRoot;

    /// <summary>What the button between both leads to, while each is shown.</summary>
    [Stored] public SceneObject[] ChangeButtonLooks = [];

    /// <summary>Weapon, head and body.</summary>
    [Stored] public StatusEquipment[] Equipment = [];

    [Stored] public StatusEquipment[] AvatarEquipment = [];
    [Stored] public LoadAsyncImage SkillThumb;
    [Stored] public Label SkillName;

    /// <summary>HP, SP, attack, defence, and the elements of weapon, head and body.</summary>
    [Stored] public StatusParamRow[] ParamRows = [];

    [Stored] public ElementTextColorSetting ElementTextColorSetting;

    /// <summary>Template of an effect of the abilities. Its name is told while a finger is on it.</summary>
    [Stored] public EnchantUI ElementContent;

    [Stored] public SceneObject SkillEmptyRoot;

    /// <summary>Template of a skill of the equipment. The pieces are told while a finger is on it.</summary>
    [Stored] public EnchantUI EnchantInfoContent;

    [Stored] public SceneObject EquipmentEnchantInfoEmptyRoot;
    [Stored] public AlphaGroup SkillInfoWindow;
    [Stored] public EnchantUI SkillInfo;
    [Stored] public AlphaGroup EquipmentInfoWindow;
    [Stored] public CharacterStatusViewEquipmentInfo[] EquipmentInfos = [];

    readonly AssetHolder<Sprite> rankIconHolder = new();
    readonly List<EnchantUI> effects = [];
    EquipmentState nowState;
    int prevRankIconId;
    long shownId;

    /// <param name="isOwn">Nobody learns how far another player's character is from his next grade.</param>
    public void Setup(UserCharacter character, bool isOwn = true)
    {
        shownId = character.Id;
        prevRankIconId = CharacterUtils.RankIcon.LoadAsync(rankIconHolder, RankIcon, character, prevRankIconId);
        CharacterWeaponTypeIconCollection.SetEquippableWeaponIconsActive(WeaponIcons, character);
        GradeValue.Text = character.Grade.ToString();
        GradeGauge.FillAmount = 0;
        if (isOwn)
            UIManager.I.Run(ShowGradeExp(character));
        ShowEquipment(character);

        var model = new CharacterStatusViewModel(character);
        foreach (var (row, values) in ParamRows.Zip(model.BaseParams))
            row.Show(values);
        foreach (var (i, (element, value)) in model.Elements.Index())
            ParamRows[model.BaseParams.Count + i].Show(element, value, ElementKinds[i], ElementTextColorSetting);
        foreach (var effect in effects)
            Destroy(effect.Object);
        effects.Clear();
        List(model.SkillEnchantEffectInfoList, ElementContent, SkillEmptyRoot, SkillInfoWindow, info => SkillInfo.Setup(info.LabelText, info.ValueText, info.IconId));
        List(model.EquipmentEnchantEffectInfoList, EnchantInfoContent, EquipmentEnchantInfoEmptyRoot, EquipmentInfoWindow, ShowPieces);
    }

    /// <summary>The other set, of what counts or of what is seen.</summary>
    public void OnClickEquipmentChangeButton() => Show(nowState == EquipmentState.Battle ? EquipmentState.Fashion : EquipmentState.Battle);

    protected override void OnCreated()
    {
        ElementContent.Object.Active = EnchantInfoContent.Object.Active = false;
        SkillInfoWindow.Alpha = EquipmentInfoWindow.Alpha = 0;
        Show(EquipmentState.Battle);
    }

    protected override void OnDestroyed() => rankIconHolder.Release();

    void Show(EquipmentState state)
    {
        nowState = state;
        (EquipmentRoot.Active, AvatarEquipmentRoot.Active) = (state == EquipmentState.Battle, state == EquipmentState.Fashion);
        for (var i = 0; i < ChangeButtonLooks.Length; i++)
            ChangeButtonLooks[i].Active = i == (int)state;
    }

    void ShowEquipment(UserCharacter character)
    {
        UserEquipment?[] worn = [character.Weapon, character.Head, character.Body];
        UserEquipment?[] seen = [character.AvatarWeapon, character.AvatarHead, character.AvatarBody];
        for (var i = 0; i < worn.Length; i++)
        {
            Equipment[i].Show(worn[i], null);
            AvatarEquipment[i].Show(seen[i], worn[i]);
        }

        var skill = CharacterUtils.GetCurrentWeaponEquippedSuperSkill(character) is { } equipped ? MasterDataManager.I.MasterAbilities.Get(equipped.AbilityId) : null;
        SkillName.Text = skill?.Name ?? MessageManager.I.Get(MessageKey.NONE);
        SkillThumb.Object.Active = skill is not null;
        if (skill is not null)
            SkillThumb.LoadAsync(AssetPath.Ability.IconTypeOf(skill.IconId));
    }

    /// <summary>Only the servers know how much the next grade takes. They number the characters of each player apart.</summary>
    IEnumerator ShowGradeExp(UserCharacter character)
    {
        var request = NetworkManager.Request(new AbilityListApi { Param = { UserCharaIds = [character.Id] } });
        yield return request;
        if (this != null && shownId == character.Id && request.Response?.UserCharacterAbilityArray is [{ NeedExpToNextGrade: > 0 and var missing }, ..])
            GradeGauge.FillAmount = (float)character.GradeExp / (character.GradeExp + missing);
    }

    void List(IReadOnlyList<EnchantEffectInfo> infos, EnchantUI template, SceneObject empty, AlphaGroup window, Action<EnchantEffectInfo> tell)
    {
        empty.Active = infos.Count == 0;
        foreach (var info in infos)
        {
            var row = Instantiate(template, template.Transform.Parent);
            row.Object.Active = true;
            row.Setup(info.LabelText, info.ValueText, info.IconId);
            effects.Add(row);
            var hover = row.Get<PointerHoverHandler>()!;
            hover.OnPointerEnter += e =>
            {
                tell(info);
                Open(window, e);
            };
            hover.OnPointerExit += _ => window.FadeTo(0, FadeTime).On(window);
        }
    }

    /// <summary>The last lines, so that they stand close above the finger.</summary>
    void ShowPieces(EnchantEffectInfo info)
    {
        var unused = EquipmentInfos.Length - info.EquipmentIds.Count;
        for (var i = 0; i < EquipmentInfos.Length; i++)
            EquipmentInfos[i].Show(i < unused ? 0 : info.EquipmentIds[i - unused]);
    }

    /// <summary>A window stands above the finger, and never reaches beyond the screen's sides.</summary>
    static void Open(AlphaGroup window, PointerEvent e)
    {
        var (place, around) = ((RectTransform)window.Transform, (RectTransform)window.Transform.Parent!);
        var finger = e.PositionIn(around);
        var room = MathF.Max(0, (around.Size.X - place.Size.X) / 2);
        place.LocalPosition = new Vector3(System.Math.Clamp(finger.X, -room, room), finger.Y, 0);
        Tween.Kill(window);
        window.FadeTo(1, FadeTime).On(window);
    }
}
