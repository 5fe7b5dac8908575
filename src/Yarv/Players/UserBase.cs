using System;
using System.Collections;
using System.Collections.Generic;
using Engine;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A player who is present in the field, with one character or a party.</summary>
public abstract class UserBase : Component
{
    /// <summary>The player's record has been replaced by a newer one.</summary>
    public event Action<User>? OnUpdateUserModel;

    /// <summary>Null until the player is being set up.</summary>
    public User? UserModel { get; set; }

    public List<Character> Charas { get; } = new(4);

    /// <summary>The one that plays. None before the set-up and after the clean-up.</summary>
    public Character MainChara { get; set; } = null!;

    public bool HasMainChara => MainChara != null;

    /// <summary>Stands over the fallen main character while somebody may still help.</summary>
    public RescueGauge? RescueGauge { get; set; }

    /// <summary>Number of the newest chat message that was shown for the player.</summary>
    public int ChatNotifyId { get; set; }

    /// <summary>−1 until the room has told it.</summary>
    public int ReviveRemains { get; set; } = -1;

    /// <summary>The characters stand, or can't be had.</summary>
    public bool IsCompleteSetup { get; protected set; }

    /// <summary>The player leaves the field with its next step.</summary>
    public bool IsRemove { get; set; }

    /// <summary>As the others are told.</summary>
    public virtual OnlineStatus OnlineStatus { get; set; }

    public bool IsEvent => OnlineStatus == OnlineStatus.Event;

    /// <summary>Takes the player's record and makes the characters.</summary>
    public virtual IEnumerator SetupAsync(User userModel)
    {
        yield return null;
        IsCompleteSetup = true;
    }

    /// <summary>None without characters.</summary>
    public Character? GetRandomChara() => Charas.Count == 0 ? null : Charas[Engine.Random.Int(0, Charas.Count)];

    /// <summary>None when the player isn't here with that one.</summary>
    public Character? FindCharacter(long userCharacterId) => Charas.Find(c => c.DataSet.UserCharacterId == userCharacterId);

    /// <summary>Takes over a newer record of the same player.</summary>
    public void UpdateUserModel(User model)
    {
        if (UserModel?.Id != model.Id)
            return;
        UserModel = model;
        OnUpdateUserModel?.Invoke(model);
        if (UserManager.IsValid)
            UserManager.I.Money = model.Money;
    }

    public void UpdateUserModel(User model, int gold)
    {
        UpdateUserModel(model);
        if (UserManager.IsValid)
            UserManager.I.Gold = gold;
    }

    /// <summary>Somebody has helped these characters up.</summary>
    public void OnReviveCharacter(IReadOnlyList<ReviveUserChara> characters)
    {
        var enchantId = StageManager.I.GetCurrentFieldEnchantId();
        foreach (var revived in characters)
        {
            if (FindCharacter(revived.UserCharaId) is not { } chara)
                continue;
            chara.Revive(true);
            if (chara == MainChara)
                DestroyRescueCircle();
            if (enchantId > 0)
                chara.EnchantController?.AddFieldEnchant(enchantId);
        }
    }

    /// <summary>Shows how much time is left to help the main character.</summary>
    public void ShowRescueCircle(RevivePcNotifyApiResponse param)
    {
        RescueGauge = UIManager.I.PanelCharacterInformation!.CreateRescueGauge(MainChara);
        if (RescueGauge != null)
            RescueGauge.AttachUser(this, param);
    }

    public void DestroyRescueCircle()
    {
        if (RescueGauge != null)
            RescueGauge.RemoveGauge();
        RescueGauge = null;
    }

    public virtual void Cleanup()
    {
        foreach (var chara in Charas)
            if (chara != null && chara.CharacterType != CharacterControlType.None)
                chara.Controller!.Cleanup();
        Charas.Clear();
        IsCompleteSetup = false;
        DestroyRescueCircle();
        ChatNotifyId = 0;
    }

    protected void UpdateEnchants()
    {
        foreach (var chara in Charas)
            if (chara != null)
                chara.EnchantController?.OnUpdate();
    }
}
