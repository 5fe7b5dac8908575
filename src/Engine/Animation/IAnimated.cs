namespace Engine;

/// <summary>A component that takes part in the animators' turn of the frame.</summary>
interface IAnimated
{
    void Advance();
}
