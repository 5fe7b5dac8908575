/*
 * Keeps a log of the physics callbacks its object receives, so that a test can compare order and
 * partners as plain strings. Trigger and contact callbacks all end in the Note that takes a
 * collider, contacts by way of their Collider. That Note first adds to Calls and then runs Act.
 */
using System.Collections.Generic;

/// <summary>Writes down what it is told, and may act on it.</summary>
public class TouchSpy : Component
{
    public List<string> Calls { get; } = [];

    /// <summary>
    /// Set by "hit" and "rest" but not by "part", so after a parting it still holds the last touch.
    /// </summary>
    public Contact2D Last { get; private set; }

    public System.Action<string, Collider2D>? Act { get; set; }

    protected override void OnTriggerBegin(Collider2D other) => Note("in", other);

    protected override void OnTriggerStay(Collider2D other) => Note("stay", other);

    protected override void OnTriggerEnd(Collider2D other) => Note("out", other);

    protected override void OnContactBegin(Contact2D contact) => Note("hit", Last = contact);

    protected override void OnContactStay(Contact2D contact) => Note("rest", Last = contact);

    protected override void OnContactEnd(Contact2D contact) => Note("part", contact);

    void Note(string what, Contact2D contact) => Note(what, contact.Collider);

    void Note(string what, Collider2D other)
    {
        // A partner that is null or has lost its object is logged as "in none", for instance, as
        // its Name is not asked for then.
        Calls.Add(other == null || other.Object == null ? what + " none" : $"{what} {other.Name}");
        Act?.Invoke(what, other!);
    }
}
