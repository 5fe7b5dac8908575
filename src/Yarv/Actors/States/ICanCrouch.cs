namespace Yarv;

public interface ICanCrouch
{
    /// <summary>Makes the body small, and keeps it so until somebody asks whether it can stand up.</summary>
    void OnCrouch();

    /// <summary>There is room above.</summary>
    bool CanStandUp();

    void OnStandUp();
}
