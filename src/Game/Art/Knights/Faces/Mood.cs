/*
 * KnightFacePainter.Draw takes both; Expression.Of turns a Mood into features.
 */
namespace Drumroad.Game.Art.Knights.Faces;

public enum Mood { Normal, Smile, Angry, Sad, Surprised, Hurt, Sleepy, Joyful, Wink, Determined, Smug, Thinking }

public enum Look { Ahead, Left, Right }
