using System;
using Yarv.WebAPI.Model;

namespace Yarv;

// How fast a character can be, for each way of moving: its own speed × its size × what effects make of it.
public sealed partial class MoveController
{
    static readonly float[] DefaultSpeeds = [2.8f, 5, 5, 19, 2.8f];

    readonly float[] baseSpeeds = [.. DefaultSpeeds];
    readonly float[] ratios = [1, 1, 1, 1, 1];

    /// <summary>What a dash adds to the run, as a share of it.</summary>
    public float HighSpeedAddRatio { get; set; } = 0.2f;

    public float OwnerScale
    {
        get;
        set
        {
            field = value;
            Refresh();
        }
    } = 1;

    /// <summary>How fast a jump may rise. Any change of speeds or gravity brings it back to the jump's own.</summary>
    public float MaxJumpVelocity { get; set; }

    public void ResetMaxJumpVelocity() => MaxJumpVelocity = GetSpeed(SpeedType.Jump);

    /// <summary>Units a second.</summary>
    public float GetSpeed(SpeedType type)
    {
        var speed = baseSpeeds[(int)type] * OwnerScale * ratios[(int)type];
        return type switch
        {
            SpeedType.Jump => MathF.Max(speed, MathF.Sqrt(MathF.Max(-Gravity.Y, 0))),
            SpeedType.Run when owner.CharacterType == CharacterControlType.User && owner.StateParam.RunHighSpeed =>
                speed * (1 + HighSpeedAddRatio),
            _ => speed,
        };
    }

    public float GetSpeedRatio(SpeedType type) => ratios[(int)type];

    public void SetSpeedRatio(SpeedType type, float ratio)
    {
        ratios[(int)type] = ratio;
        Refresh();
    }

    /// <summary>Takes over the speeds of a kind of character. It climbs ropes as all do.</summary>
    public void OnUpdateBaseCharacterModel(MasterBaseCharacter? model)
    {
        if (model is null)
            return;
        ReadOnlySpan<int> thousandths = [model.WalkSpeed, model.RunSpeed, model.RollingSpeed, model.JumpSpeed];
        for (var i = 0; i < thousandths.Length; i++)
            baseSpeeds[i] = thousandths[i] / 1000f;
        ResetSpeeds();
    }

    void ResetSpeeds()
    {
        Array.Fill(ratios, 1);
        Refresh();
    }

    void Refresh() => ResetMaxJumpVelocity();
}
