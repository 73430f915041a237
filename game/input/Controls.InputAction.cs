/*
 * Numbers the actions that bindings, maps and layout keys refer to; an existing number has to stay
 * as it is, or a saved map would come to mean another action.
 */
namespace Quarnvale;

public sealed partial class Controls
{
    /// <summary>What a player can want. Stored as numbers in the saved control maps.</summary>
    public enum InputAction
    {
        /// <summary>
        /// The four menu moves have to stay together from 0 to 3, as InputActionMap.AxisValue tests
        /// them as a range.
        /// </summary>
        menuMoveUp = 0,
        menuMoveDown = 1,
        menuMoveRight = 2,
        menuMoveLeft = 3,
        menuSelect = 4,
        menuSelectNoMouse = 5,
        menuBack = 6,
        menuAnswerYes = 7,
        menuAnswerNo = 8,
        menuPause = 9,
        menuTabLeft = 10,
        menuTabRight = 11,
        menuSocialButton = 12,
        cameraUp = 13,
        cameraDown = 14,
        cameraLeft = 15,
        cameraRight = 16,
        scrollUp = 17,
        scrollDown = 18,
        interact = 19,
        moveUp = 20,
        moveDown = 21,
        moveLeft = 22,
        moveRight = 23,
        gameEmptyAction4 = 24,
        gameEmptyAction3 = 25,
        gameEmptyAction2 = 26,
        gameEmptyAction1 = 27,
        /// <summary>
        /// Equals the number of actions above, 0 to 27.
        /// </summary>
        _COUNT = 28,
        _UNDEFINED = 29,
    }
}
