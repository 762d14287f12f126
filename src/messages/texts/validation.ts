/** Failure words of form fields: validation.errors.<field>.<rule>. */
export const validation = {
  'validation.requiredField': '*',
  'validation.errors.region.required': 'Please select your region',
  'validation.errors.firstName.required': 'Please fill in your first name',
  'validation.errors.lastName.required': 'Please fill in your surname',
  'validation.errors.fullName.required': 'Please fill in your full name',
  'validation.errors.dateOfBirth.required': 'Please enter your date of birth',
  'validation.errors.dateOfBirth.past': 'Please enter a date in the past',
  'validation.errors.dateOfBirth.notAllowed':
    'We’re sorry, we’re only able to offer Halvora Online membership to over 18s.',
  'validation.errors.dateOfBirth.under16':
    'We’re sorry, we’re only able to offer group membership to people who are 16 or older. However, if your parent or guardian is a Halvora member, they’ll be supported to help you and the rest of your family build lifelong healthy habits.',
  'validation.errors.gender.required': 'Please choose an option to continue',
  'validation.errors.isPregnant.required': 'Please let us know if you are pregnant',
  'validation.errors.isBreastfeeding.required': 'Please let us know if you are breastfeeding',
  'validation.errors.hasMedicalConditions.required':
    'Oops, this field is blank! To continue, please let us know if you have any medical conditions.',
  'validation.errors.hasMedicalConditions.noConditions': 'Please select your medical conditions.',
  'validation.errors.activeEatingDisorder.required':
    'Oops, this field is blank! To continue, please let us know if you have an active eating disorder.',
  'validation.errors.noDietaryPreference.required': 'Please let us know if you have any dietary preferences.',
  'validation.errors.noDietaryPreference.noPreference': 'Please select your dietary preferences.',
  'validation.errors.initialWeight.required': 'Please fill in your current weight',
  'validation.errors.initialWeight.tooHigh':
    'The weight you’ve entered seems unusually high - please double-check',
  'validation.errors.initialWeight.tooLow':
    'The weight you’ve entered seems unusually low - please double-check',
  'validation.errors.currentWeight.required':
    'Oops, this field is blank! Please fill in your current weight to continue.',
  'validation.errors.height.required': 'Please enter your height',
  'validation.errors.height.tooHigh': 'The height you’ve entered seems unusually high - please double-check',
  'validation.errors.height.tooLow': 'The height you’ve entered seems unusually low - please double-check',
  'validation.errors.termsOfUse.required': 'Please agree to our terms and conditions to continue',
  'validation.errors.privacyPolicy.required': 'Please agree to our Privacy Promise',
  'validation.errors.securityQuestionId.required': 'Please choose a security question',
  'validation.errors.securityQuestionAnswer.required': 'Please enter the answer to your security question',
  'validation.errors.securityQuestionAnswer.whitespace':
    'Your answer cannot contain any spaces at the start or end',
  'validation.errors.securityQuestionAnswer.minlength':
    'Your answer should be at least {LENGTH} characters in length.',
  'validation.errors.email.required': 'Please fill in your email address',
  'validation.errors.email.validator': 'Please enter a valid email address',
  'validation.errors.email.noDiacritics': 'Please provide a valid email without accent characters',
  'validation.errors.newEmail.required':
    'Oops, this field is blank! Please fill in your email address to continue.',
  'validation.errors.newEmail.validator': 'Please enter a valid email address.',
  'validation.errors.newEmail.noDiacritics': 'Please provide a valid email without accent characters',
  'validation.errors.emailConfirm.required':
    'Oops, this field is blank! Please retype your email address to continue.',
  'validation.errors.emailConfirm.match': 'Oops, these email addresses do not match',
  'validation.errors.cardNumber.range': 'Your card number should be either 8 or 12 digits',
  'validation.errors.cardNumber.required': 'Please enter your membership card number',
  'validation.errors.pin.length': 'Your PIN should be 5 digits',
  'validation.errors.pin.required': 'Please enter your PIN',
  'validation.errors.phoneNumber.required':
    'Oops, this field is blank! Please fill in a phone number to continue',
  'validation.errors.phoneNumber.invalid':
    'Oops, this is not a valid phone number, please enter a valid phone number',
  'validation.errors.password.required': 'Please enter a password',
  'validation.errors.password.validator':
    'Create a strong password: between 8-64 characters with a mix of letters and numbers.',
  'validation.errors.newPassword.required':
    'Oops, this field is blank! Please fill in a password to continue.',
  'validation.errors.newPassword.validator':
    'Create a strong password: between 8-64 characters with a mix of letters and numbers.',
  'validation.errors.passwordConfirm.required': 'Please enter a password',
  'validation.errors.passwordConfirm.match': 'Oops your passwords don’t match, please try again',
  'validation.errors.billingAddress.addressLine1.required':
    'Oops, this field is blank! Please fill in your address to continue.',
  'validation.errors.billingAddress.city.required':
    'Oops, this field is blank! Please fill in your town or city to continue.',
  'validation.errors.billingAddress.country.required':
    'Oops, this field is blank! Please fill in your country to continue.',
  'validation.errors.billingAddress.state.required':
    'Oops, this field is blank! Please fill in your county to continue.',
  'validation.errors.billingAddress.zip.required': 'Please fill in your zip or postal code to continue.',
  'validation.errors.addressLine1.required': 'Please fill in your address to continue',
  'validation.errors.addressLine1.maxLength': 'field must be less than {LENGTH} characters in length.',
  'validation.errors.addressLine2.maxLength': 'field must be less than {LENGTH} characters in length.',
  'validation.errors.addressLine3.maxLength': 'field must be less than {LENGTH} characters in length.',
  'validation.errors.city.required': 'Please fill in your town or city to continue.',
  'validation.errors.city.maxLength': 'field must be less than {LENGTH} characters in length.',
  'validation.errors.county.required': 'Please fill in your county to continue.',
  'validation.errors.county.maxLength': 'field must be less than {LENGTH} characters in length.',
  'validation.errors.country.required': 'Please fill in your country to continue.',
  'validation.errors.state.required': 'Please fill in your state to continue.',
  'validation.errors.zip.required': 'Please fill in your {POSTAL_CODE}',
  'validation.errors.zip.formatError': 'Please double-check your {POSTAL_CODE}',
  'validation.errors.contactMessage.required': 'Message is required',
  'validation.errors.userName.required': 'Please choose a username to continue.',
  'validation.errors.userName.minlength': 'Your username should be at least {LENGTH} characters in length.',
  'validation.errors.userName.maxlength': 'Username must be less than {LENGTH} characters in length.',
  'validation.errors.userName.invalid':
    'Username should contain a mix of numbers and letters. You can also use full stops and underscores, but they should not be repeated and can’t be used at the beginning or end of your username.',
  'validation.errors.userName.alreadyregistered': 'Username has already been registered.',
  'validation.errors.timeZoneId.required': 'Please select your timezone to continue.',
  'validation.errors.targetWeight.required': 'Please fill in your target weight to continue.',
  'validation.errors.targetWeight.bmiTooLow':
    'We’re sorry, this weight falls below our minimum acceptable starting weight (which corresponds with a BMI of 20 – just above the lowest cut-off point of a healthy weight range). Please check you’ve entered it correctly.',
  'validation.errors.targetWeight.bmiDangerous':
    'We’re sorry, this weight falls below our minimum acceptable starting weight (which corresponds with a BMI of 20 – just above the lowest cut-off point of a healthy weight range). Please check you’ve entered it correctly.',
  'validation.errors.groupJoinDate.required':
    'Oops, this field is blank! Please enter the date of your first group.',
  'validation.errors.groupJoinDate.past': 'Please enter a date in the past',
  'validation.errors.groupDay.required':
    'Oops, this field is blank! Please select the day you normally go to group.',
  'validation.errors.productName.required': 'Please fill in a product name to continue.',
  'validation.errors.zerofoodAllowance.required': 'Please select a Zerofood allowance to continue.',
  'validation.errors.calories.required': 'Please fill in an energy value to continue',
  'validation.errors.fat.required': 'Please fill in a fat value to continue',
  'validation.errors.carbohydrate.required': 'Please fill in a carbohydrates value to continue',
  'validation.errors.sugar.required': 'Please fill in a sugar value to continue',
  'validation.errors.protein.required': 'Please fill in a protein value to continue',
  'validation.errors.calcium.required': 'Please fill in a calcium value to continue',
  'validation.errors.portionSize.required': 'Please fill in a portion size to continue',
  'validation.errors.commitment.required': 'Please select the weight you want to lose next week',
  'validation.errors.startWeight.required': 'Please fill in your starting weight',
  'validation.errors.startDate.required': 'Please choose your start date',
  'validation.errors.NoPreference.required': 'Please let us know if you have any dietary preferences.',
  'validation.errors.NoPreference.noPreference': 'Please select your dietary preferences.',
  'formErrorMessages.errorCautionText': '!',
  'schemaFieldError.errorCautionText': '!',
} as const;
