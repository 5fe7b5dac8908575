/*
 * Keeps a call's argument as text or number in stored fields; the first Send builds the object
 * from them and reuses it.
 */
namespace Engine;

/// <summary>A call that a clip makes at a certain time.</summary>
sealed class ClipEvent
{
    [Stored] readonly float time;
    [Stored] readonly string method = "";
    [Stored] readonly string? text;
    [Stored] readonly int number;
    [Stored] readonly bool hasNumber;

    object? argument;

    ClipEvent()
    {
    }

    public ClipEvent(float time, string method, object? argument)
    {
        this.time = time;
        this.method = method;
        text = argument as string;
        // Tells an argument of 0 from none, since number is 0 for both.
        hasNumber = argument is int;
        number = argument as int? ?? 0;
    }

    public float Time => time;

    public void Send(SceneObject to) => to.Send(method, argument ??= hasNumber ? number : text);
}
