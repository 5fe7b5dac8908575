/*
 * Checks that clothes, weapon and job chosen at school hold after the way back to the field.
 * GoToSchool registers and opens the party's place, Open shows the fitting screen, and PutOn opens
 * it with a piece that the player owns. LeaveFitting has to close that screen before GoBack leaves
 * the school and looks for faults in the log. Two tests then compare the pupil in the field with
 * what the screen promised; the one that drags a piece stays on the screen and checks its draft.
 */
using System;
using System.Collections.Generic;
using System.Numerics;
using Dravik;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

/// <summary>What a pupil puts on and becomes at school holds in the field.</summary>
public sealed class FittingTests : GameTest
{
    const int Crown = 620000401;
    const int Scissors = 603000101;
    const int Cutter = 102;
    const string Bonus = "ダメージ +20%";

    /// <summary>
    /// The player owns both pieces from the start; PutOn and Shown look for them.
    /// </summary>
    public FittingTests() => StartItems = [ItemIds.Amount(Crown), ItemIds.Amount(Scissors)];

    /// <summary>
    /// Asked for anew at each use, so after the way back it gives the character that is then in the
    /// field.
    /// </summary>
    static Character Pupil => UserManager.I.MyUser.MainChara;

    /// <summary>
    /// 1 without a bonus, as GoToSchool checks; the crown's 20% make it 1.2.
    /// </summary>
    static float Strength => Pupil.EnchantController.CalcKillerDamageRatio(Pupil, 0, 0);

    [Fact]
    public void A_crown_of_the_festival_makes_stronger()
    {
        GoToSchool();
        PutOn(Crown, PanelEditCharacter.TabType.Head);
        Read(Bonus);
        LeaveFitting();
        GoBack();

        Assert.Equal(1.2f, Strength, 0.001f);
        var (wearer, bonus) = Assert.Single(GlobalDataManager.I.CharaBonuses);
        Assert.Equal(Pupil.DataSet.UserCharacterId, wearer);
        Assert.Equal(Bonus, Assert.Single(bonus.Bonuses).Desc);
    }

    [Fact]
    public void A_piece_pulled_out_of_the_list_reaches_the_pupil_though_two_are_compared()
    {
        GoToSchool();
        var screen = Open(0, PanelEditCharacter.TabType.Head);
        var crown = PlaceOf(Assert.Single(Shown(screen, Crown)).Transform, screen);
        Tap(crown);
        Until(() => screen.Comparison.IsOpen, "the comparison");
        // Aims beside the root by 15% of the screen's height, for example 108 at a height of 720.
        var pupil = PlaceOf(screen.CharacterRoot, screen) + new Vector2(0, Screen.Height * 0.15f);
        Input.Press(0, crown);
        // Moves about a tenth of the way every two frames. The release names the goal itself, so
        // it doesn't matter whether rounding lets the last step reach 1.
        for (var way = 0f; way <= 1; way += 0.1f)
        {
            Input.Move(0, Vector2.Lerp(crown, pupil, way));
            Frames(2);
        }

        Input.Release(0, pupil);
        Until(() => screen.Draft.Edited.Head?.EquipmentId == Crown, "the crown on her head");
        Assert.False(screen.Comparison.IsOpen);
    }

    [Fact]
    public void A_new_job_goes_into_the_field_with_its_weapon()
    {
        GoToSchool();
        Open(0, PanelEditCharacter.TabType.Weapon).OnClickJobChange();
        Await<PanelChangeJob>().OnClickJobContent(Cutter);
        Await<PanelJobDetail>().OnClickChange();
        Until(static () => UIManager.I.FindPanel<PanelChangeJob>() == null, "the new job");
        var screen = Await<PanelEditCharacter>();
        Tap(PlaceOf(Assert.Single(Shown(screen, Scissors)).Transform, screen));
        // With the new job the scissors bring this warning. The comparison is closed again, and
        // they are put on only further below.
        Read("奥義が「なし」になります");
        screen.Comparison.Close();
        // Hiding their weapon type has to take the scissors off the list.
        Hide(WeaponType.LargeSword);
        Assert.Empty(Shown(Await<PanelEditCharacter>(), Scissors));
        LeaveFitting();
        PutOn(Scissors, PanelEditCharacter.TabType.Weapon);
        // Read before the screen closes, to be compared with the attack value in the field.
        var shown = int.Parse(Await<PanelEditCharacter>().Header.Status.Values[2].Text);
        LeaveFitting();
        GoBack();

        Assert.Equal(WeaponType.LargeSword, Pupil.DataSet.UserCharacter.GetEquippedWeaponType());
        Assert.Equal(shown, (int)Pupil.CurrentStatus.BaseParams.GetValue(BaseParamType.Atk));
        Assert.Equal(3, Pupil.EnchantController.ClampMaxComboCount(3, SkillType.NormalAttackGround));
    }

    void GoToSchool()
    {
        Register("ひなた");
        ArriveInField();
        Assert.Equal(1, Strength);
        BattleSceneManager.I.OnClickMove(SchoolSceneState.PartyEdit, force: true);
        Until(static () => UIManager.I.FindPanel<PanelParty>() is { IsOpened: true } && !ScreenTransitionManager.I.IsFading, "the party's place");
    }

    void GoBack()
    {
        // Going back asks first, and はい confirms it.
        UIManager.I.OnBackKey();
        Tap("はい");
        ArriveInField();
        Assert.DoesNotContain(Logged, IsFault);
    }

    /// <summary>
    /// Two kinds of id: the constant names the kind of equipment, while Open wants the id of the
    /// piece owned. Fashion pieces of the same kind are passed over.
    /// </summary>
    static void PutOn(int id, PanelEditCharacter.TabType tab) =>
        Open(GlobalDataManager.I.ItemManager.UserEquipments.Find(piece => piece.EquipmentId == id && !piece.IsFashion)!.Id, tab);

    static PanelEditCharacter Open(long piece, PanelEditCharacter.TabType tab)
    {
        PanelEditCharacter.Show(Pupil.DataSet.UserCharacter!, static _ => { }, EditState.Battle, tab, piece);
        return Await<PanelEditCharacter>();
    }

    static T Await<T>() where T : PanelBase
    {
        // The tests call the click methods directly, so this waits until neither the panel nor the
        // game as a whole locks input.
        Until(static () => UIManager.I.FindPanel<T>() is { IsOpened: true, InputLocker.IsLocked: false } && !InputManager.I.IsLocked, typeof(T).Name);
        return UIManager.I.FindPanel<T>()!;
    }

    static List<CharacterEditEquipButton> Shown(PanelEditCharacter screen, int equipment)
    {
        // Only active buttons are gathered, so a piece that the filter hides gives an empty list.
        List<CharacterEditEquipButton> buttons = [];
        screen.GetAll(Scope.Children, buttons, activeOnly: true);
        return buttons.FindAll(button => button.EquipIcon.TargetEquip?.EquipmentId == equipment);
    }

    static Vector2 PlaceOf(Transform part, PanelEditCharacter screen)
    {
        // Takes the middle of the part and counts its height from the other edge: at a screen
        // height of 720, a Y of 100 and a height of 40 give 720 - 100 - 20 = 600.
        var area = EngineUtility.GetScreenRectFromRectTransform((RectTransform)part, screen.CharacterName.Canvas!.Root);
        return new(area.X + area.Width / 2, Screen.Height - area.Y - area.Height / 2);
    }

    static void Hide(WeaponType type)
    {
        UIManager.I.FindPanel<PanelEditCharacter>()!.OnClickSort();
        var dialog = Await<PanelItemSort>();
        // Finds the row for weapon types first, then the button in it whose value is the type's
        // number.
        var row = Array.Find(dialog.FilterRows, static row => row.Kind == SortFilterKind.WeaponType)!;
        row.OnClick(Array.Find(row.Buttons, button => button.Value == (int)type)!);
        dialog.OnClickOk();
        Until(static () => UIManager.I.FindPanel<PanelItemSort>() == null, "the end of sorting");
    }

    static void LeaveFitting()
    {
        Await<PanelEditCharacter>().OnClickReturn();
        // Waits until the panel is gone, or the next Await could find the old one.
        Until(static () => UIManager.I.FindPanel<PanelEditCharacter>() == null, "the way back");
    }
}
