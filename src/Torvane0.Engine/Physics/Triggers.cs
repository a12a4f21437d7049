/*
 * Compares the colliders that touch in this step with those of the last one, and sends enter, stay
 * and exit messages from the difference. Step swaps the two contact sets, has FindContacts fill
 * the current one, reports exits first and then enters or stays. Report tells both colliders of a
 * contact, and Tell passes the message to the listeners on the collider's node and on its body's
 * node.
 */
using System.Runtime.InteropServices;

namespace Torvane0.Engine;

/// <summary>Finds the overlaps of each step and tells both sides what has changed.</summary>
internal static class Triggers
{
    private static readonly List<Candidate> Candidates = [];
    private static HashSet<Contact> _current = [];
    private static HashSet<Contact> _previous = [];

    public static void Step()
    {
        (_previous, _current) = (_current, _previous);
        // After the swap this set still holds the contacts of two steps ago, so it must be emptied
        // before it is filled.
        _current.Clear();
        FindContacts();
        foreach (var contact in _previous)
        {
            if (!contact.IsIn(_current))
                Report(contact, static (listener, other) => listener.OnTriggerExit(other));
        }
        foreach (var contact in _current)
        {
            // An earlier listener of this step may have used one of them up, as the first of two who reach a coin does.
            if (contact.A.IsDestroying || contact.B.IsDestroying)
                continue;
            if (contact.IsIn(_previous))
                Report(contact, static (listener, other) => listener.OnTriggerStay(other));
            else
                Report(contact, static (listener, other) => listener.OnTriggerEnter(other));
        }
    }

    private static void FindContacts()
    {
        foreach (var collider in Collider.Active)
            Candidates.Add(new Candidate(collider, collider.Body, collider.Shape));
        // The span looks straight into the list's storage, so nothing may be added to Candidates
        // until the loops are done.
        var all = CollectionsMarshal.AsSpan(Candidates);
        for (int i = 0; i < all.Length; i++)
        {
            ref var mover = ref all[i];
            for (int j = 0; mover.Body is not null && j < all.Length; j++)
            {
                ref var other = ref all[j];
                // Only a collider with a body acts as mover, so one without a body is met from one
                // side and counts at any index. Two with bodies meet from both sides, so only j >
                // i is kept: indexes 0 and 1 pair at i = 0 and not again at i = 1. Colliders of
                // the same body never pair.
                bool isNewPair = other.Body != mover.Body && (other.Body is null || j > i);
                if (isNewPair && (mover.Collider.IsTrigger || other.Collider.IsTrigger) && mover.Shape.Overlaps(other.Shape))
                    _current.Add(new Contact(mover.Collider, other.Collider));
            }
        }
        Candidates.Clear();
    }

    private static void Report(Contact contact, Action<ITriggerListener, Collider> message)
    {
        Tell(contact.A, contact.B, message);
        Tell(contact.B, contact.A, message);
    }

    private static void Tell(Collider own, Collider other, Action<ITriggerListener, Collider> message)
    {
        // Only the side being destroyed is passed over; on an exit the other side still hears of
        // it.
        if (own.IsDestroying)
            return;
        Tell(own.Node, other, message);
        // A collider on the body's own node has been served by the call above, and a second one
        // would deliver the message twice.
        if (own.Body is { } body && body.Node != own.Node)
            Tell(body.Node, other, message);
    }

    private static void Tell(Node node, Collider other, Action<ITriggerListener, Collider> message)
    {
        for (int i = 0; i < node.Components.Count; i++)
        {
            if (node.Components[i] is ITriggerListener listener and Component { IsActiveAndEnabled: true, IsDestroying: false })
                Log.Guard((message, listener, other), static call => call.message(call.listener, call.other));
        }
    }

    private readonly record struct Candidate(Collider Collider, Body? Body, Shape Shape);

    private readonly record struct Contact(Collider A, Collider B)
    {
        /// <summary>
        /// A pair can be stored either way round, as the order of the active colliders may differ
        /// between steps, so both orders are tried.
        /// </summary>
        public bool IsIn(HashSet<Contact> contacts) => contacts.Contains(this) || contacts.Contains(new Contact(B, A));
    }
}
