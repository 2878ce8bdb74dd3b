/*
 * Takes an idle being on a walk to a random spot. SetToWander begins with a pause;
 * BeingUpdate_Wander then runs once a frame, waits for the idle timer, picks a destination, walks
 * there and sets the being to idle. BeingSubState_DropItemState holds the stage of the walk.
 */
using static Corvalis.Brambleton.BeingSubState_DropItemID;

namespace Corvalis.Brambleton;

/// <summary>It goes for a walk, and likes to stay near its house.</summary>
public partial class Being
{
    const float k_chanceOfWanderNearHome = .75f;
    const float k_wanderNearHomeRadius = 3;

    Vector2 m_travelDestination;

    /// <summary>The house that it slept in last.</summary>
    protected DrawnObject? m_beingHomeObject;

    /// <summary>Set while it is indoors.</summary>
    public Component_MonsterHome? HomeCurrentlyInside { get; internal set; }

    public virtual void SetToWander()
    {
        // Must come first, because SetToIdle resets the substate that the next line sets.
        SetToIdle();
        BeingSubState_DropItemState = PausingToThink;
    }

    public void BeingUpdate_Wander()
    {
        switch (BeingSubState_DropItemState)
        {
            case PausingToThink when m_idleTimer.IsUpdateDone(Clock.FrameTime):
                PickWanderDestination();
                BeingSubState_DropItemState = EnRoute;
                break;
            case EnRoute:
                Update_TravelToWorldPoint();
                break;
            case JustArrived:
                SetToIdle();
                break;
        }
    }

    /// <summary>Not into the sea, nor into fog, where nobody would see it; and rather where nothing stands and nobody rests.</summary>
    public void PickWanderDestination()
    {
        const int Tries = 16, TriesNearHome = 10;
        bool staysNearHome = Game.InAHomeArea && m_beingHomeObject && Globals.Chance(k_chanceOfWanderNearHome);
        // If every try meets fog or no cell, the being stays where it is and has arrived at once.
        m_travelDestination = Position2D;
        for (int i = 0; i < Tries; i++)
        {
            // Near home, tries 0 to 9 look around the house and 10 to 15 anywhere, so a crowded
            // home doesn't hold it.
            var place = staysNearHome && i < TriesNearHome ? NearHome() : Board.Instance.GetRandomPointOnInternalGridJointStepByStep();
            if (Board.Instance.GetCell(place) is not { Fogged: false } cell) continue;
            bool isFree = !cell.Occupied && HasRoomAt(cell.Center);
            // A visible but taken place is kept in case nothing better turns up; a later one
            // replaces it, and a free one ends the search.
            m_travelDestination = isFree ? cell.Center : place;
            if (isFree) return;
        }
    }

    /// <summary>
    /// A square around the house, so a corner is about 4.2 units away. Needs m_beingHomeObject.
    /// </summary>
    Vector2 NearHome() => m_beingHomeObject!.Position2D + new Vector2(
        Globals.Random(-k_wanderNearHomeRadius, k_wanderNearHomeRadius), Globals.Random(-k_wanderNearHomeRadius, k_wanderNearHomeRadius));

    public void Update_TravelToWorldPoint()
    {
        float speed = (1 + BuffImproveManager.GetCurrentValue(BuffImproveID.Dragon_Move_Speed)) * WalkSpeed * BeingDefinition.k_WanderSpeedFactor;
        // Closer than one frame's step, it is set down exactly, so it can't overshoot. At speed
        // .65 and a frame of .02 seconds that is .013 units.
        if (Vector2.Distance(Position2D, m_travelDestination) < Clock.FrameTime * speed)
        {
            SetRootPosition(m_travelDestination);
            BeingSubState_DropItemState = JustArrived;
        }
        else MoveRootTowardAtSpeed(m_travelDestination, speed);
    }
}
