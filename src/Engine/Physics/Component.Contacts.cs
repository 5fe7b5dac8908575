using System;

namespace Engine;

// What physics tells the components of a collider's object and of its body's. A component that is disabled still hears
// it, so that every begin has its end.
public abstract partial class Component
{
    protected virtual void OnTriggerBegin(Collider2D other)
    {
    }

    protected virtual void OnTriggerStay(Collider2D other)
    {
    }

    /// <summary>Also inside the call that disables, deactivates or destroys either side, while both still count as present.</summary>
    protected virtual void OnTriggerEnd(Collider2D other)
    {
    }

    protected virtual void OnContactBegin(Contact2D contact)
    {
    }

    /// <summary>Every tick while the contact lasts, resting too.</summary>
    protected virtual void OnContactStay(Contact2D contact)
    {
    }

    /// <summary>As <see cref="OnTriggerEnd"/>; the points are those of the last touch.</summary>
    protected virtual void OnContactEnd(Contact2D contact)
    {
    }

    internal void Tell(ContactPhase phase, bool trigger, in Contact2D contact)
    {
        Start();
        if (!Started)
            return;
        try
        {
            switch (phase)
            {
                case ContactPhase.Begin when trigger:
                    OnTriggerBegin(contact.Collider);
                    break;
                case ContactPhase.Stay when trigger:
                    OnTriggerStay(contact.Collider);
                    break;
                case ContactPhase.End when trigger:
                    OnTriggerEnd(contact.Collider);
                    break;
                case ContactPhase.Begin:
                    OnContactBegin(contact);
                    break;
                case ContactPhase.Stay:
                    OnContactStay(contact);
                    break;
                default:
                    OnContactEnd(contact);
                    break;
            }
        }
        catch (Exception e)
        {
            Log.Exception(e, ToString());
        }
    }
}
