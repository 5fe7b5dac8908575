namespace Yarv;

/// <summary>A state that plays a timeline, as the timeline sees it.</summary>
public interface ICharacterActionState
{
    void SetActionVelocity(ActionVelocityType type, float velocity);

    /// <param name="reqHit">Only once the action has hit something.</param>
    void SetCancelable(ActionCancelTarget target, bool reqHit);

    void ResetCancelable(ActionCancelTarget target);

    /// <summary>One step of the timeline.</summary>
    void UpdateActionObject();
}
